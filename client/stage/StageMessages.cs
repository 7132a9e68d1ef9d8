namespace Korvane.Town.Produce;

public static class Constants
{
    /// <summary>What is chosen of a stage: its shows, or its boss.</summary>
    public enum ProduceType { None, Stage, Boss }
}

// On the director's own broker.

/// <summary>The window has lost the focus, or has it again.</summary>
public readonly record struct ProducePause(bool IsPause);

/// <summary>The stage to play from the next show on.</summary>
public readonly record struct NextChallengeProduce(int StageId);

// On the app's broker.

public readonly record struct StartProduce(int StageId);
public readonly record struct EndProduce;

/// <summary>A view above the stage has closed with this answer.</summary>
public readonly record struct ResumeResidentProduceView(string? ViewName, Properties? Properties);

public readonly record struct ShowResidentProduceView;
public readonly record struct HideResidentProduceView;
public readonly record struct SelectStageCell(Constants.ProduceType ProduceType, int StageId, bool IsSkip);
public readonly record struct SelectStageElevatorCell(int Number);
public readonly record struct ChangeSkipMode(bool IsEnable);
public readonly record struct ClosedSchedule;
public readonly record struct SelectAddBossChallenge;
