namespace Korvane.Engine;

/// <summary>If no object carries its name, the member takes what fits on its own object or below it. A list takes all.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class BelowAttribute : Attribute;
