namespace Korvane.Town.Gacha.Messages;

// These travel on the Town's broker, unless they say otherwise.

/// <summary>The next free draw has become available.</summary>
public readonly record struct ChangedFreeTimeMessage(GachaSceneType CurrentGachaScene);

public readonly record struct ClickGachaGameEventBannerMessage(GachaGameEventLinkInfo LinkInfo);

public readonly record struct ClickGachaGenesisUnitMessage(GachaSharedBoxGachaSharedBox Model);

public readonly record struct ClickGachaLimitedUnitMessage(GachaSharedBoxGachaSharedBox Model);

public readonly record struct ClickGachaMessage(int UnitId, GachaSceneType CurrentGachaScene);

public readonly record struct ClickPickUpChangeMessage;

public readonly record struct ClickPickUpDetailMessage;

public readonly record struct ChangePickUpInformationAvatarMessage;

public readonly record struct ClickPickUpInformationAvatarCellMessage(int AvatarId);

public readonly record struct ClickPickupSelectMessage(int LineupGroupId);

public readonly record struct ClickSideMenuMessage(int Id);

public readonly record struct ClickUseCouponMessage(int ItemId, bool IsUse);

/// <summary>The top screen has settled on this group.</summary>
public readonly record struct ClosePickupSelectMessage(int LineupGroupId);

/// <summary>On the process-wide broker, for the tutorial.</summary>
public readonly record struct CurrentGachaSceneNotificationMessage(GachaSceneType CurrentGachaScene);

public readonly record struct EnableIconInfoMessage;

/// <summary>On the process-wide broker: the play is over, and the result stands.</summary>
public readonly record struct FinishResultEffectMessage;

/// <summary>The play has come to where the cards are dealt.</summary>
public readonly record struct GachaResultIconSeMessage;

/// <summary>The result covers the top screen by now.</summary>
public readonly record struct GachaTopDisableMessage;

/// <summary>The result has closed, and hands the screen back.</summary>
public readonly record struct GachaTopEnableMessage(int MenuId);

public readonly record struct PickupSelectMessage(int LineupGroupId);

public readonly record struct ShowGachaResultMessage(
    ResultModel ResultModel, GachaMenuMenuGroup MenuGroup, bool IsEffectAllSkip, bool IsCheckedConfirmation);

public readonly record struct UpdateSelectSideMenuMessage(int Id);
