/*
 * Draws the link between two sites as a cord with evenly spaced lamps, and runs an effect along it
 * in either direction. Setup places the node midway between the sites, so that all offsets are
 * measured from the centre, and Stretch recomputes them whenever the map zooms. Each effect is an
 * endless sequence that asks IsActiveEffect at the start of every round, so it follows the war
 * without subscribing to messages.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The string of lamps between two sites. A drum travels along it toward a site for which the player's guild plays.</summary>
public sealed class MapLandmarkLine : Component
{
    public Node cord = null!;
    [Prototype] public Icon lamp = null!;
    public Node goEffect1 = null!;
    public Node goEffect2 = null!;

    /// <summary>On the map at a zoom of 1.</summary>
    public float lampSpacing = 56;

    public float effectDuration = 1;
    public float effectHideInterval = .5f;
    public float effectInterval = 3;
    public float effectStartFluctuation = .5f;

    Icon[] lamps = [];
    Vector2 span;
    float zoom = 1;

    /// <summary>
    /// True when the guild that hosts the first site attacks the second, still open, and the
    /// player's guild is one of the two. If guild 7 holds site 1 and attacks site 2 of guild 9,
    /// then 1 to 2 is active for both guilds, while 2 to 1 is not unless guild 9 also attacks site
    /// 1.
    /// </summary>
    public static bool IsActiveEffect(int fromSiteId, int toSiteId) =>
        War.InternalStatus <= GvgServerInternalStatus.conquer
        && War.GetSite(fromSiteId) is { } from && War.GetSite(toSiteId) is { IsOwnerFixed: false, AttackGuildId: not 0 } to
        && to.AttackGuildId == from.DefenseGuildId && (IsOwn(to.DefenseGuildId) || IsOwn(to.AttackGuildId));

    public void Setup(MapLandmarkInformationModel first, MapLandmarkInformationModel second, ZoomingMap map)
    {
        span = second.Location - first.Location;
        // One lamp for each full spacing: a span of 300 at 56 gives 5, and a span under 56 gives
        // none.
        lamps = [.. Enumerable.Range(0, (int)(span.Length() / lampSpacing)).Select(_ => lamp.Copy(Node))];
        Array.ForEach(lamps, one => one.Node.SetActive(true));
        cord.Rect.Rotation = float.RadiansToDegrees(MathF.Atan2(span.Y, span.X));
        Node.SetStateOf((GvgSiteType)Math.Max((int)first.Site.SiteType, (int)second.Site.SiteType));
        map.Place(Node, first.Location + span / 2);
        map.Zoomed.AddListener(() => Stretch(map.Zoom));
        Stretch(map.Zoom);
        StartEffect(goEffect1, first.Site.Id, second.Site.Id, direction: 1);
        StartEffect(goEffect2, second.Site.Id, first.Site.Id, direction: -1);
    }

    /// <summary>
    /// Turns a share of the way into an offset from the centre: 0 is the first site, 0.5 the middle
    /// and 1 the second site.
    /// </summary>
    Vector2 PointAt(float share) => span * zoom * (share - .5f);

    void Stretch(float mapZoom)
    {
        zoom = mapZoom;
        cord.Rect.Width = span.Length() * zoom;
        // The half step centres each lamp in its section, so 5 lamps stand at 0.1, 0.3, 0.5, 0.7
        // and 0.9. Their number stays the same at any zoom.
        foreach (var (index, one) in lamps.Index())
            one.Rect.Offset = PointAt((index + .5f) / lamps.Length);
    }

    /// <summary>
    /// With the default values a round takes 1 + 0.5 + 3 = 4.5 seconds, and the random delay keeps
    /// the lines from starting in step. A direction of -1 mirrors the offset, so the effect starts
    /// at the second site.
    /// </summary>
    void StartEffect(Node effect, int fromSiteId, int toSiteId, int direction)
    {
        effect.SetAsLastSibling();
        new Sequence(this)
            .AppendCallback(() => effect.SetActive(IsActiveEffect(fromSiteId, toSiteId)))
            .Append(Tweens.Progress(this, effectDuration, Move))
            .AppendInterval(effectHideInterval)
            .AppendCallback(() => effect.SetActive(false))
            .AppendInterval(effectInterval)
            .SetLoops(Tweener.Endless)
            .SetDelay(Random.Shared.NextSingle() * effectStartFluctuation)
            .AddTo(this);

        void Move(float share)
        {
            if (effect.ActiveSelf)
                effect.Rect.Offset = direction * PointAt(share);
        }
    }
}
