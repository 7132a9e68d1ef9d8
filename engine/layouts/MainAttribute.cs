namespace Korvane.Engine;

/// <summary>The member takes a layout's word without a key: <c>Icon parcel</c>.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MainAttribute : Attribute;
