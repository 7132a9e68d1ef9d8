namespace Korvane.Engine;

/// <summary>What the player is being asked, and what they have ever answered on this device.</summary>
public sealed class StoryChoices(StoryEngine engine)
{
    readonly List<SelectionCommand> open = [];

    /// <summary>Choices are on offer, or no longer.</summary>
    public event Action? Changed;

    public event Action<SelectionCommand>? Selected;

    public IReadOnlyList<SelectionCommand> Open => open;

    public bool WasChosenBefore(SelectionCommand choice) => Settings.GetInt(KeyOf(choice)) == 1;

    public void Select(SelectionCommand choice)
    {
        if (!open.Contains(choice))
            return;
        Settings.SetInt(KeyOf(choice), 1);
        Selected?.Invoke(choice);
        engine.JumpTo(choice.Label);
    }

    internal void Add(SelectionCommand choice) => open.Add(choice);

    internal void Offer() => Changed?.Invoke();

    internal void Clear()
    {
        open.Clear();
        Changed?.Invoke();
    }

    string KeyOf(SelectionCommand choice) => $"StoryChoice/{engine.Scenario?.Name}/{choice.Label}";
}
