/*
 * Maps the command name in a workbook row to the command object that carries it out.
 * ScenarioHelper.Read passes Create to the scenario as its factory for commands.
 */
namespace Pellox.Scenario;

/// <summary>The commands that the game adds to the story engine's own.</summary>
static class CustomCommandManager
{
    /// <summary>
    /// Names must match exactly, including case; for others the result is null. A new command needs
    /// a line here.
    /// </summary>
    public static StoryCommand? Create(StoryRow row, StorySettings settings) => row.Command switch
    {
        "Command" => new AdvCommandPublishMessage(row),
        "PlayMovie" => new AdvCommandPlayMovie(row),
        "SetBacklogFaceIcon" => new AdvCommandSetBacklogFaceIcon(row, settings),
        "HighlightCharacter" => new AdvCommandHighlightCharacter(row, settings),
        "Title" => new AdvCommandTitle(row),
        "DisableFastSkip" => new AdvCommandDisableFastSkip(row),
        "HighlightAll" => new AdvCommandHighlightAll(row, settings),
        "GrayoutAll" => new AdvCommandGrayoutAll(row, settings),
        "PushScreen" => new AdvCommandPushScreen(row),
        _ => null,
    };
}
