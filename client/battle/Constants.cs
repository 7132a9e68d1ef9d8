namespace Korvane.Town.Battle;

public static class Constants
{
    public const int MinAppealGaugePercentage = 0;
    public const int MaxAppealGaugePercentage = 100;

    /// <summary>The turn limit of a battle that has none.</summary>
    public const int UnlimitedTurn = 0;

    /// <summary>The Front, the Wings, and gone: whoever took a bow and was replaced.</summary>
    public enum FieldType { Forward, Reserve, Change }

    public enum StateEventId { Start, Action, Result }
}
