namespace Korvane.Engine;

/// <summary>Its target is hidden before it and shown during it; a clip without a length leaves it shown.</summary>
public sealed class Show : Clip
{
    protected override void OnShow(float share) => Target?.SetActive(Seconds <= 0 ? share > 0 : share < 1 && Timeline.Time >= At);

    protected override void OnEnter() => Target?.SetActive(true);
}
