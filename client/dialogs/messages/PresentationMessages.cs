namespace Pellox.Common.Messages;

/// <summary>The publisher starts or stops holding back the rank-up presentation.</summary>
public readonly record struct PlayerRankUpSuppressMessage(Component Publisher, bool IsSuppress);

/// <summary>Pause or resume the background movie.</summary>
public readonly record struct TogglePauseForBgMovie(bool IsPause);

/// <summary>
/// Play this movie as the background movie (looping or not, from raw assets or bundles, with or without the line effect), then run
/// OnComplete.
/// </summary>
public readonly record struct ManuallyPlayForBgMovie(
    string MoviePath, bool IsLoop, Action? OnComplete, bool IsRawAsset, bool IsEnableLineEffect);

/// <summary>The publisher starts or stops holding back the resume-result overlay.</summary>
public readonly record struct ResumeResultSuppressMessage(Component Publisher, bool IsSuppress);

/// <summary>The resume result is shown (IsBulk: of a bulk run).</summary>
public readonly record struct ShowResumeResultMessage(bool IsBulk);

/// <summary>Show the shared curtain widget at full opacity (IsFadeIn true) or hide it, animated or at once.</summary>
public readonly record struct CurtainMessage(bool IsFadeIn, bool IsAnimation);

/// <summary>The publisher starts or stops holding back the still notice.</summary>
public readonly record struct GetStillSuppressMessage(Component Publisher, bool IsSuppress);

/// <summary>The primary button of the earn over-limit confirmation was pressed (for the publisher).</summary>
public readonly record struct ProduceEarnOverLimitConfirmationClickPrimary(Component Publisher);

/// <summary>Play the shared triangle pointer animation at a position.</summary>
public sealed record ActiveCommonTriangleAnimationMessage(Vector2 Position);

public readonly record struct ShowPlayerRankUpMessage;
public readonly record struct HidePlayerRankUpMessage;
public readonly record struct PlayPlayerRankUpRewardEffectMessage;
public readonly record struct ClosePlayerRankUpEffectMessage;
public readonly record struct ScreenFlashMessage;
public readonly record struct ShowMissionGuideMessage;
public readonly record struct CloseResumeResultMessage;
public readonly record struct HideResumeResultMessage;

/// <summary>Stop and hide the background movie.</summary>
public readonly record struct InactiveBgMovie;

public readonly record struct FinishedCurtainFalling;
public readonly record struct FinishedCurtainRising;
public readonly record struct ClickedTapBlocker;
