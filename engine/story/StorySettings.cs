namespace Korvane.Engine;

/// <param name="Figure">Empty for somebody who is only heard.</param>
/// <param name="Icon">The picture beside their lines in the backlog.</param>
/// <param name="Y">Below 0, they stand lower than others, so that the stage has room for their heads.</param>
public sealed record StoryCharacter(string Label, string Name, string Figure, string Icon, float Y);

/// <summary>Where a character can stand: units from the middle of the stage.</summary>
public sealed record StorySlot(float X, bool IsMirrored);

/// <summary>What all workbooks share: the characters, the slots that they stand in, and the places.</summary>
public sealed class StorySettings
{
    readonly Dictionary<string, StoryCharacter> characters = [];
    readonly Dictionary<string, StorySlot> slots = [];
    readonly Dictionary<string, string> places = [];

    /// <exception cref="FormatException">A row is broken.</exception>
    public StorySettings(Sheet sheet, string language)
    {
        foreach (var row in sheet.Lines.Select(line => new StoryRow(line, language)))
        {
            var label = row["Label"];
            var isNew = row["Kind"] switch
            {
                "Character" => characters.TryAdd(label, new(label, row.Text, row["File"], row["Icon"], row.Float("Y", 0))),
                "Slot" => slots.TryAdd(label, new(row.Float("X", 0), row["Mirrored"] == "yes")),
                "Bg" => places.TryAdd(label, row["File"]),
                var kind => throw row.Mistake($"no kind of setting is called {kind}"),
            };
            if (!isNew)
                throw row.Mistake($"{label} is written twice");
        }
    }

    public StoryCharacter Character(StoryRow row, int arg) => Find(characters, "character", row, arg);

    public StorySlot Slot(StoryRow row, int arg) => Find(slots, "slot", row, arg);

    public string Place(StoryRow row, int arg) => Find(places, "place", row, arg);

    static T Find<T>(Dictionary<string, T> known, string kind, StoryRow row, int arg) where T : class =>
        known.GetValueOrDefault(row.RequiredArg(arg)) ?? throw row.Mistake($"no {kind} is called {row.Arg(arg)}");
}
