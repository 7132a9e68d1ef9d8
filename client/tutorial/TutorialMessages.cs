namespace Korvane.Tutorial;

/// <summary>Points at the control of that id, and covers everything else.</summary>
public readonly record struct FocusTutorialGuideMessage(string Id);
public readonly record struct HideTutorialGuideMessage;
public readonly record struct ClickTutorialGuideMessage(string Id);

/// <summary>The control of that id is nowhere to be seen, and the guide has stopped looking for it.</summary>
public readonly record struct LostTutorialGuideMessage(string Id);

/// <summary>Takes guide and cover out of the way for a while, or brings them back.</summary>
public readonly record struct ActiveTutorialGuideMessage(bool IsActive);

/// <summary>The cover stays over the present view between two guides.</summary>
public readonly record struct KeepDisplayTutorialGuideCoverMessage(bool IsKeepDisplay);

public readonly record struct ShowTutorialMessageWindowMessage(int[] MessageIds, Action? OnNext)
{
    public ShowTutorialMessageWindowMessage(int messageId, Action? onNext) : this([messageId], onNext) { }
}

// For the resident views of the first day.
public readonly record struct ActiveBackgroundMessage(bool IsActive);
public readonly record struct ActiveBackgroundColorMessage(bool IsActive, SkiaSharp.SKColor Color);
public readonly record struct StartBackgroundDownloadMessage(DlcRequiredTimingType RequiredTimingType);
public readonly record struct FinishBackgroundDownloadMessage;
public readonly record struct ActiveDownloadBackgroundImage(bool IsActive);

// Among the parts of a sequence.
public readonly record struct SetTapBlockMessage(bool IsEnable);
public readonly record struct TutorialSequenceCancelMessage;
public readonly record struct TriggerCheckConditionsMessage;

/// <summary>The playing sequence cannot go on. It is cancelled, and not tried again before the next sign-in.</summary>
public readonly record struct TutorialSequenceStuckMessage;

// Between the sequences and the screen of the Deep-Sea Guest.
public readonly record struct ShowRaidBossRelieveTutorialMessage;
public readonly record struct ShowRaidBossSingleModeTutorialMessage;
public readonly record struct StartRaidBossRelieveTutorialMessage;
public readonly record struct EndRaidBossRelieveTutorialMessage;
