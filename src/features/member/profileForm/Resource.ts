import { AccountInfo } from './accountInfo'
import type { Field } from './field'

const resourceMap = new Map(
  [AccountInfo].map(({ name: declaration, fields, uses }) => [
    declaration,
    {
      fieldMap: new Map(fields.map((field) => [field.name, { ...field, declaration }])),
      useMap: new Map(uses.map((use) => [use.name, use])),
    },
  ]),
)

function getField(declaration: string, name: string): Field {
  const resource = resourceMap.get(declaration)
  if (!resource) throw new Error(`资源不存在:${declaration}`)
  const field = resource.fieldMap.get(name)
  if (!field) throw new Error(`字段不存在:${declaration}[${name}]`)
  return JSON.parse(JSON.stringify(field))
}

function getFields(declaration: string, use: string) {
  const resource = resourceMap.get(declaration)
  if (!resource) throw new Error(`资源不存在:${declaration}[${use}]`)
  const names = resource.useMap.get(use)?.properties
  if (!names) throw new Error(`业务不存在:${declaration}[${use}]`)
  return names.map((name) => getField(declaration, name))
}

const hasField = (declaration: string, name: string) =>
  resourceMap.get(declaration)?.fieldMap.has(name) ?? false

/** Hands out the declared fields, as copies: what one form makes of them touches no other. */
export const Resource = { getField, getFields, hasField }
