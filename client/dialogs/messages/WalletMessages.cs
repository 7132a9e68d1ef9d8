namespace Pellox.Common.Messages;

/// <summary>Force the wallet bar's charge button disabled (true) or release it.</summary>
public readonly record struct UpdateWalletPartsChargeButtonMessage(bool IsForceDisable);

/// <summary>Hide (true) or unhide the wallet bar.</summary>
public sealed record HideWalletBar(bool IsHide);

/// <summary>Show the wallet bar with these items, or hide it.</summary>
public sealed record ActiveWalletBar(
    bool IsActive, WalletItem[]? WalletItems = null, bool IsInteractableChargeButton = true, bool IsSpecialCommercialCode = false);
