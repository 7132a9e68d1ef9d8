/*
 * Looks on its own node for each kind of widget it knows and sets up those it finds, so one
 * component serves meters, counters and prize tracks alike.
 */
namespace Pellox.Development;

/// <summary>Gives its numbers to the widget on its object.</summary>
public sealed class GalleryProgress : Component
{
    const int Prizes = 5;

    public int now;
    public int then;
    public int most;

    protected override void OnStart()
    {
        Node.Get<ParameterChange>()?.Setup(now, then, most > 0 ? most : null);
        Node.Get<Meter>()?.Setup(now, most);
        Node.Get<Tries>()?.Setup(now, most);
        Node.Get<Text>()?.Set(now);
        Node.Get<CommonItemIcon>()?.Setup(ItemType.money, 0);
        // Spreads the prizes evenly by whole-number division: a most of 12 puts them at 2, 4, 7, 9
        // and 12.
        Node.Get<PrizeTrack>()?.Setup(now, [.. Enumerable.Range(1, Prizes)
            .Select(step => new TrackPrize(most * step / Prizes, new Reward(ItemType.consumable_item, step, step), IsTaken: step == 1))]);
        if (Node.Get<RectSlider>() is { } bar)
        {
            // Without the cast, whole-number division would give 0 for a now below most.
            bar.Value = (float)now / most;
            bar.DoValue((float)then / most, duration: 0.6f);
        }
    }
}
