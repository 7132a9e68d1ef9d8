namespace Korvane.Engine;

/// <summary>What a row of a workbook does. Its constructor reads the row, and throws <see cref="StoryRow.Mistake"/>.</summary>
public abstract class StoryCommand(StoryRow row)
{
    public StoryRow Row => row;

    public virtual IEnumerable<StoryFile> Files => [];

    /// <summary>The row's text is this command's own. Otherwise it is shown as a page after the command.</summary>
    public virtual bool UsesText => false;

    public abstract void DoCommand(StoryEngine engine);

    /// <summary>Asked at once and then every frame: the story stays here for as long as it is true.</summary>
    public virtual bool Wait(StoryEngine engine) => false;
}
