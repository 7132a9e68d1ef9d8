namespace Korvane.Engine;

/// <summary>Marks a private field that <see cref="RecordJson.Stored"/> keeps and <see cref="RecordCopy"/> copies.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;
