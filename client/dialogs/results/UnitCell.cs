namespace Korvane.Common.LiveResult;

/// <summary>One unit's part in a fight. It holds the state "retired" if the unit did not last.</summary>
public sealed class UnitCell : InfiniteGridCell
{
    public AvatarThumbnail thumbnail = null!;
    public Node memberTag = null!;

    /// <summary>Both in the order of <see cref="ActivityType"/>.</summary>
    public List<Text> amounts = [];

    [Below] public List<Gauge> gauges = [];

    public void Setup(CellModel model)
    {
        thumbnail.Setup(model.ThumbnailModel);
        thumbnail.Node.SetState(States.Grey, !model.Activity.IsAlive);
        Node.SetState("retired", !model.Activity.IsAlive);
        memberTag.SetActive(model.IsMemberTag);
        foreach (var type in Enum.GetValues<ActivityType>())
            (amounts[(int)type].Value, gauges[(int)type].Value) = (model.Activity[type].ToRoundString(), model.Activity.Ratio(type));
    }

    /// <param name="IsMemberTag">It fought on the player's side, but is somebody else's.</param>
    public sealed record CellModel(AvatarThumbnailModel ThumbnailModel, UnitActivity.Unit Activity, bool IsMemberTag);
}
