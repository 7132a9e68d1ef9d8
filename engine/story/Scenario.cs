/*
 * Turns the lines of a workbook into the flat command list that StoryEngine steps through by
 * index. The constructor sends each line through Add, which either records a label as the index of
 * the command after it or appends what the row stands for; CloseChoices puts an AskCommand behind
 * a run of selections. Mistakes are gathered on the way and thrown together at the end, so a
 * finished scenario has its start label and a target for each jump.
 */
namespace Korvane.Engine;

/// <summary>A workbook as commands, ready to play in one language.</summary>
public sealed class Scenario
{
    public const string StartLabel = "Start";

    const char LabelMark = '*';

    readonly List<StoryCommand> commands = [];
    readonly Dictionary<string, int> labels = [];

    /// <param name="createCustom">Makes the game's own commands, and answers null for the others.</param>
    /// <exception cref="FormatException">Names every mistake with its line.</exception>
    public Scenario(Sheet book, StorySettings settings, string language, Func<StoryRow, StorySettings, StoryCommand?>? createCustom = null)
    {
        Name = book.Name;
        List<string> mistakes = [];
        foreach (var row in book.Lines.Select(line => new StoryRow(line, language)))
        {
            try
            {
                Add(row, settings, createCustom);
            }
            catch (FormatException mistake)
            {
                mistakes.Add(mistake.Message);
            }
        }
        // A workbook may end on a selection, with no further row to close the run.
        CloseChoices();

        if (!HasLabel(StartLabel))
            mistakes.Add($"{book.HeaderPlace}: there is no label {LabelMark}{StartLabel}");
        // Checked only after the last row, since a jump may point forward. Selections are jumps
        // too, so this covers them.
        mistakes.AddRange(commands.OfType<JumpCommand>().Where(jump => !HasLabel(jump.Label))
            .Select(jump => $"{jump.Row.Place}: there is no label {LabelMark}{jump.Label}"));
        if (mistakes.Count > 0)
            throw new FormatException(string.Join('\n', mistakes));
    }

    public string Name { get; }
    public IReadOnlyList<StoryCommand> Commands => commands;
    public IEnumerable<StoryFile> Files => commands.SelectMany(command => command.Files).Distinct();
    public bool HasChoices => commands.Exists(command => command is SelectionCommand);

    public bool HasLabel(string label) => labels.ContainsKey(label);

    internal int IndexOf(string label) => labels[label];

    static StoryCommand Create(StoryRow row, StorySettings settings) => row.Command switch
    {
        "" or "Character" => new CharacterCommand(row, settings),
        "CharacterOff" => new CharacterOffCommand(row, settings),
        "Bg" => new BackgroundCommand(row, settings),
        "Shake" => new ShakeCommand(row),
        "Wait" => new WaitCommand(row),
        "Bgm" => new SoundCommand(row, StorySoundGroup.Bgm),
        "Se" => new SoundCommand(row, StorySoundGroup.Se),
        "Ambience" => new SoundCommand(row, StorySoundGroup.Ambience),
        "StopBgm" => new StopSoundCommand(row, StorySoundGroup.Bgm),
        "StopAmbience" => new StopSoundCommand(row, StorySoundGroup.Ambience),
        "Jump" => new JumpCommand(row),
        "Selection" => new SelectionCommand(row),
        "EndScenario" => new EndCommand(row),
        _ => throw row.Mistake($"no command is called {row.Command}"),
    };

    void Add(StoryRow row, StorySettings settings, Func<StoryRow, StorySettings, StoryCommand?>? createCustom)
    {
        // This comes before a label is recorded, so that the label points behind the AskCommand
        // and not at it.
        if (row.Command != "Selection")
            CloseChoices();
        if (row.Command is [LabelMark, .. var label])
        {
            if (!labels.TryAdd(label, commands.Count))
                throw row.Mistake($"{row.Command} is written twice");
            return;
        }
        // The game is asked first, so it can also replace a built-in command.
        var command = createCustom?.Invoke(row, settings) ?? Create(row, settings);
        commands.Add(command);
        // A Bg row with text becomes two commands: the change of place, then a page without a
        // speaker.
        if (row.Text != "" && !command.UsesText)
            commands.Add(new TextCommand(row, (command as CharacterCommand)?.Character));
    }

    /// <summary>
    /// Selection, Selection, Jump becomes Selection, Selection, AskCommand, Jump. The added command
    /// then stands last, so a second call adds nothing.
    /// </summary>
    void CloseChoices()
    {
        if (commands is [.., SelectionCommand last])
            commands.Add(new AskCommand(last.Row));
    }
}
