namespace Korvane.Town.Live.GameEvent;

/// <summary>One floor on the map. Its states are cleared, locked, next and hard.</summary>
public sealed class EncoreEventMapQuest : Component
{
    public Text questNameText = null!;
    public CommonPushButton questButton = null!;
    public Timeline clearDirector = null!;

    public EncoreEventMapQuestModel? Model { get; private set; }

    /// <param name="isBeckoning">Off while another floor's win is being shown.</param>
    public void Setup(EncoreEventMapQuestModel? model, RaidEncoreEventDifficulty difficulty, bool isBeckoning)
    {
        Model = model;
        Node.SetActive(model is not null);
        if (model is null)
            return;
        questNameText.Value = model.Quest.Name;
        Node.SetState("cleared", model.IsCleared);
        Node.SetState("next", model.IsChallengeable && isBeckoning);
        Node.SetState("hard", difficulty == RaidEncoreEventDifficulty.hard);
        questButton.IsLocked = model.IsLocked;
    }
}
