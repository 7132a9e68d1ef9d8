namespace Pellox.Common.Messages;

/// <summary>Asks the item toast, if there is one, to list these items; without a title it keeps its own.</summary>
public sealed record ShowItemToastMessage(CommonItemListContent[] Contents, string? OverrideTitle = null);

/// <summary>Asks the parameter box to show what changed between two records of one unit.</summary>
public sealed record ShowParameterBoxMessage(UnitPlayerSubUnit Before, UnitPlayerSubUnit After);

/// <summary>Fragments of a unit arrived, which may be enough to open it.</summary>
public readonly record struct OpenUnitAvatarEffectStartMessage;

/// <summary>A missed day of a monthly login bonus was made up for.</summary>
public readonly record struct CompensatedMessage(MonthlyLoginBonusType MonthlyLoginBonusType);

/// <summary>The banners that have yet to start, the latest first.</summary>
public readonly record struct StandbyBannerNotifier(GlobalMenuEventNews[] StandbyBanners);

/// <summary>Travels on the Town's broker.</summary>
public readonly record struct UpdatePassGroupMessage(StageUpPassPassGroup PassGroup);

public readonly record struct UpdateGlobalMenuLoginBonusBadgeMessage;
public readonly record struct UpdatePlayerTutorialEntityMessage(int TutorialId);
