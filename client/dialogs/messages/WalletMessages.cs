namespace Pellox.Common.Messages;

/// <summary>Force the wallet bar's charge button disabled (true) or release it.</summary>
public readonly record struct UpdateWalletPartsChargeButtonMessage(bool IsForceDisable);

/// <summary>Hide (true) or unhide the wallet bar.</summary>
public sealed record HideWalletBar(bool IsHide);
