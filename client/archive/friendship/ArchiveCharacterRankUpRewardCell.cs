/*
 * Shows one step of a Friendship in a scrolling grid and reports a press on its button. The dialog
 * calls UpdateCell with the model for a row; the cell keeps that model, and a press publishes it
 * in a RankUpDialogOnRankUpMessage on TownBroker. The dialog that subscribes there sends the
 * request, so the cell changes no data itself.
 */
namespace Korvane.Town.Archive;

public readonly record struct RankUpDialogOnRankUpMessage(ArchiveCharacterRankUpRewardModel Step);

/// <summary>One step of a Friendship, with what it asks and what it gives. It holds the state "done" once it is reached.</summary>
public sealed class ArchiveCharacterRankUpRewardCell : InfiniteGridCell
{
    public ArchiveIcon archiveIcon = null!;
    public Text titleText = null!;
    public Text conditionText = null!;
    public Text statusUpText = null!;
    public Node progressObject = null!;
    public Node receivedObject = null!;
    public CommonPushButton alreadyButton = null!;
    [Below] public List<CommonItemTypeThumbnail> thumbnails = [];

    ArchiveCharacterRankUpRewardModel model = null!;

    public void UpdateCell(ArchiveCharacterRankUpRewardModel model)
    {
        this.model = model;
        var (step, rewards) = (model.Condition, model.Rewards);
        var level = LocalizationText.Format("friendship.level", step.RequiredStarLevel);
        archiveIcon.Setup(step.CharacterId);
        titleText.Value = model.Title;
        // The pattern fails on a null requirement, which leaves the level alone; otherwise the
        // counted part follows it after a dot.
        conditionText.Value = step.CountedRequirement is var (type, count)
            ? $"{level} · {LocalizationText.Format($"friendship.{type}", count)}"
            : level;
        statusUpText.SetOrHide(model.IsShowPassiveSkill ? model.PassiveSkill!.Text : "");
        progressObject.SetActive(model.Status == RankUpStatus.Progress);
        receivedObject.SetActive(model.Status == RankUpStatus.Received);
        alreadyButton.Node.SetActive(model.Status == RankUpStatus.Already);
        Node.SetState("done", model.Status == RankUpStatus.Received);
        // Thumbnails past the last reward are switched off, as the cell may have shown a longer
        // list before. With 2 rewards, indexes 0 and 1 are set up and the rest hidden.
        foreach (var (index, thumbnail) in thumbnails.Index())
        {
            thumbnail.Node.SetActive(index < rewards.Length);
            if (index < rewards.Length)
                thumbnail.Setup(rewards[index].ItemType, rewards[index].ItemId, rewards[index].Quantity);
        }
    }

    /// <summary>
    /// The handler reads the field at the moment of the press, so it sends the step that the cell
    /// shows then.
    /// </summary>
    protected override void OnCreated() =>
        alreadyButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new RankUpDialogOnRankUpMessage(model)));
}
