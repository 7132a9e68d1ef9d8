namespace Pellox.Scenario;

/// <summary>How the game reads its workbooks. The content builder reads them the same way.</summary>
public static class ScenarioHelper
{
    public const string CommonSettingsFileName = "CommonSettings";
    public const string PlayerNameParam = "PLAYER_NAME";

    /// <summary>A workbook is named by one of these and three digits.</summary>
    public static readonly string[] ScenarioCategoryTypes = ["Tutorial", "Home", "AreaEvent", "MainStory", "TestStory"];

    /// <exception cref="FormatException">There are mistakes in either sheet.</exception>
    public static Korvane.Engine.Scenario Read(Sheet book, Sheet settings, string language) =>
        new(book, new StorySettings(settings, language), language, CustomCommandManager.Create);

    /// <summary>The cue sheet with the voices of a workbook, below the folder of all sounds.</summary>
    public static string VoiceSheetOf(string book) => $"Story/{Path.GetFileNameWithoutExtension(book)}";
}
