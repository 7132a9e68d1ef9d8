/*
 * Lays a bar between two lamps and draws it as an edge with a row of stones. UpdateLine collects
 * the walkers' colours and the resting colour from the map, and OnUpdate blends between them.
 * PlayConnectEffect moves a lit stretch, litFrom to litTo, over the same stones in shares of the
 * length, and Draw lets it win over the pulse.
 */
using SkiaSharp;

namespace Korvane.Town.MultiPvp;

/// <summary>A street between two lamps. Its stones pulse in the colours of those who walk it, and light up when a lamp is won.</summary>
public sealed class MultiPvpMapLandmarkLine : Graphic
{
    public SKColor edgeColor;
    public SKColor stoneColor;
    public SKColor ownStoneColor;
    public SKColor litColor;
    public float stoneLength = 22;
    public float lineColorDuration = .8f;
    public float connectSeconds = 1.2f;

    SKColor[] walkers = [];
    SKColor resting, shown;
    float litFrom, litTo;

    public MultiPvpSiteLinkData SiteLink { get; private set; } = null!;

    public void Setup(MultiPvpSiteLinkData link, Vector2 from, Vector2 to)
    {
        SiteLink = link;
        (Rect.Width, Rect.Offset) = (Vector2.Distance(from, to), (from + to) / 2);
        // The angle runs from the first lamp to the second, so share 0 is the end at Site1Id, as
        // PlayConnectEffect assumes.
        Rect.Rotation = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));
    }

    public void UpdateLine()
    {
        var map = LampRound.Map;
        walkers = [.. map.SiteEntries.Where(entry => SiteLink.IsMatch(entry.from_master_site_id, entry.to_master_site_id))
            .OrderBy(entry => entry.EnteredAt)
            .Select(entry => MultiPvpPlayerDisplayInformation.ColorOf(this, map.GetPlayer(entry.player_id, entry.world_id))).Distinct()];
        // The own colour needs both ends to be the player's.
        resting = map.IsOwnerSite(SiteLink.Site1Id) && map.IsOwnerSite(SiteLink.Site2Id) ? ownStoneColor : stoneColor;
        Set(ref shown, resting);
    }

    /// <summary>A light runs along it, from that end to the other.</summary>
    public void PlayConnectEffect(int fromSiteId, float delay) => Tweens.Progress(this, delay + connectSeconds, share =>
    {
        // The lit stretch is as long as the street and passes over it once. With a delay of 1 and
        // 1.2 seconds of light, head is 0 at 1 second (nothing lit), 1 at 1.6 (all lit) and 2 at
        // 2.2 (dark again). During the delay it is negative, which lights nothing.
        var head = 2 * (share * (delay + connectSeconds) - delay) / connectSeconds;
        (litFrom, litTo) = fromSiteId == SiteLink.Site1Id ? (head - 1, head) : (1 - head, 2 - head);
        Repaint();
    });

    protected override void OnUpdate()
    {
        if (walkers is [])
            return;
        // One pulse takes 1.6 seconds by default. The whole part picks the walker and the fraction
        // runs through half a sine, so colours change over while the stones rest. At 5.6 seconds
        // pulses is 3.5: of two walkers the second shows, at full strength.
        var pulses = Time.Scaled / (2 * lineColorDuration);
        Set(ref shown, Tweens.Mix(resting, walkers[(int)pulses % walkers.Length], MathF.Sin((float)(pulses % 1) * MathF.PI)));
    }

    protected override void Draw(Brush brush)
    {
        var area = brush.Area;
        // Only whole stones are laid, spread over the full width: 100 wide gives 4 stones, 25
        // apart. A street shorter than one stone shows just its edge.
        var (radius, stones) = (area.Height / 2, (int)(area.Width / stoneLength));
        brush.Canvas.DrawRoundRect(area, radius, radius, brush.Fill(edgeColor));
        for (var index = 0; index < stones; index++)
        {
            var share = (index + .5f) / stones;
            var stone = SKRect.Create(area.Left + area.Width * index / stones + 3, area.Top + 2.5f, stoneLength - 6, area.Height - 5);
            brush.Canvas.DrawRoundRect(stone, radius, radius, brush.Fill(litFrom < share && share < litTo ? litColor : shown));
        }
    }
}
