/*
 * Puts the localized name of a difficulty on its label and switches the node's state with each
 * `Setup`.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>It holds the state "hard" on Hard.</summary>
public sealed class EncoreEventDifficultyTag : Component
{
    [Below] public Text label = null!;

    public void Setup(RaidEncoreEventDifficulty difficulty)
    {
        label.Value = difficulty.ToLocalizationValue();
        Node.SetState("hard", difficulty == RaidEncoreEventDifficulty.hard);
    }
}
