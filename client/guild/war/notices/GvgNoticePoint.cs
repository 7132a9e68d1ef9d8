namespace Pellox.Town.Live.Gvg;

/// <summary>The points that the guild has just been given, at half time and at the end.</summary>
public sealed class GvgNoticePoint : Component
{
    public Text noticeText = null!;
    public Timeline timeline = null!;

    /// <summary>Leaves the end of the shows its moment.</summary>
    public float noticeOccupiedPointDelay;

    protected override void OnCreated()
    {
        var broker = GvgVessaMessageBroker.Current;
        this.WhileShown<VessaReceivedNoticePreoccupiedPointMessage>(broker, notice =>
            StartRoutine(Play("war.points.half", notice.Point, 0)));
        this.WhileShown<VessaReceivedNoticeOccupiedPointMessage>(broker, notice =>
            StartRoutine(Play("war.points.end", notice.Point, noticeOccupiedPointDelay)));
    }

    protected override void OnDisabled() => timeline.Node.SetActive(false);

    IEnumerator Play(string key, uint point, float delay)
    {
        yield return Wait.Seconds(delay);
        noticeText.Value = LocalizationText.Format(key, point);
        timeline.Node.SetActive(true);
        timeline.Play();
    }
}
