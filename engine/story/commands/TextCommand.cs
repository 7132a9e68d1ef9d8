namespace Korvane.Engine;

/// <summary>A page: somebody's line, or the narrator's.</summary>
public sealed class TextCommand(StoryRow row, StoryCharacter? speaker) : StoryCommand(row)
{
    /// <summary>The story goes on as soon as the text is written, and leaves it standing: for the question before a choice.</summary>
    readonly bool goesOn = row["PageCtrl"] switch
    {
        "" => false,
        "Next" => true,
        var other => throw row.Mistake($"no page control is called {other}"),
    };

    public StoryCharacter? Speaker => speaker;

    /// <summary>The name of its recording; null for a silent line.</summary>
    public string? Voice { get; } = row["Voice"] == "" ? null : $"line{row.Number}";

    public override IEnumerable<StoryFile> Files => Voice is null ? [] : [new(StoryFileKind.Voice, Voice)];

    public override void DoCommand(StoryEngine engine) => engine.ShowPage(speaker, Row.Text, Voice);

    public override bool Wait(StoryEngine engine) => engine.ReadPage(goesOn);
}
