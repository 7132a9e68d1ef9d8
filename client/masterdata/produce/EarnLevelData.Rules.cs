/*
 * Treats a level without a Level + 1 row as the last, labelled Max.
 */
namespace MasterData;

public sealed partial class EarnLevelData
{
    public EarnLevelData? NextEarnLevel => field ??= Tables.EarnLevel.FirstWith(row => row.Level, Level + 1);

    public string LevelToString => NextEarnLevel is null ? LocalizationText.Get("Max") : Level.ToString();
}
