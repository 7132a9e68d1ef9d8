namespace Korvane.Engine;

/// <summary>The object that fills this member is only there to be copied, as if the layout had marked it <c>template</c>.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PrototypeAttribute : Attribute;
