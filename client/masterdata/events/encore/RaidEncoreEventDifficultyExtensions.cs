/*
 * Builds the text key from the enum name, so hard gives EncoreEventDifficulty-hard.
 */
namespace MasterData;

public static class RaidEncoreEventDifficultyExtensions
{
    public static string ToLocalizationValue(this RaidEncoreEventDifficulty difficulty) =>
        LocalizationText.Get($"EncoreEventDifficulty-{difficulty}");
}
