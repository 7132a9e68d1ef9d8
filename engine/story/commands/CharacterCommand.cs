namespace Korvane.Engine;

/// <summary>Who (Arg1) does what (Arg2) where (Arg3). Without a slot they stay where they are, which may be off stage.</summary>
public class CharacterCommand : StoryCommand
{
    readonly StorySlot? slot;
    readonly string gesture;

    public CharacterCommand(StoryRow row, StorySettings settings) : base(row)
    {
        Character = row.Arg(1) == "" ? null : settings.Character(row, 1);
        gesture = row.Arg(2);
        slot = row.Arg(3) == "" ? null : settings.Slot(row, 3);
        if (gesture != "" && !MovingFigure.Contains(gesture))
            throw row.Mistake($"no gesture is called {gesture}");
    }

    /// <summary>Null for the narrator.</summary>
    public StoryCharacter? Character { get; }

    public override IEnumerable<StoryFile> Files =>
        new StoryFile[] { new(StoryFileKind.Figure, Character?.Figure ?? ""), new(StoryFileKind.Icon, Character?.Icon ?? "") }
            .Where(file => file.Name != "");

    public override void DoCommand(StoryEngine engine)
    {
        if (Character is null)
            return;
        if (slot is not null)
            engine.stage.Put(Character, slot, engine.Assets.Get<FigureArt>(Character.Figure));
        engine.stage.LayerOf(Character)?.Act(gesture);
    }
}
