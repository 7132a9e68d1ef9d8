namespace Korvane.Town.Member.Training;

/// <summary>Also the id of the rank's <see cref="UnitTrainingData"/> and of its seed.</summary>
public enum TrainingItemRank { C = 1, B = 2, A = 3, S = 4 }

/// <summary>One step by hand; one a tick; up to ten a tick; many at once, drawn by the server.</summary>
public enum UnitTrainingType { normal = 1, auto = 2, bulk = 3, skip = 4 }

public enum TrainingState { Select, Auto, Save }

public static class Constants
{
    public const int MinExecutedCount = 1;
    public const int NormalAutoExecutedCount = 1;
    public const int QuickAutoExecutedCount = 10;
    public const int SkipAutoMaxExecutedCount = 500;
    public const int PassingExecutedCount = 10;

    public const string MoneyOrCoinConfirmationDialog = nameof(MoneyOrCoinConfirmationDialog);
    public const string AutoConfirmationDialog = nameof(AutoConfirmationDialog);
    public const string SkipAutoResultDialog = nameof(SkipAutoResultDialog);

    /// <summary>The steps between two interim reports.</summary>
    public static int GetPassingExecutedCount(bool isBulk) => isBulk ? QuickAutoExecutedCount * PassingExecutedCount : PassingExecutedCount;
}
