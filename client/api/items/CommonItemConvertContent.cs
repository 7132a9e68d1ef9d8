namespace Pellox.Common;

/// <summary>An item that was turned into another on receipt.</summary>
public sealed record CommonItemConvertContent(CommonItemListContent Before, CommonItemListContent After);
