/*
 * Draws one lamp from the round's map data and plays its change of owner or its lifting fog. Setup
 * comes first, since the rest reads Site. UpdateUI then refreshes names, counts and battle state,
 * but leaves icon and moat alone while an effect waits. PlayConqueredEffect starts the routines
 * and drops the pending change from Map, and each routine ends in UpdateUI, which by then finds
 * the new state.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>
/// A lamp on the map. It keeps its old colours, or its fog, until the change has been played. Its states are selected, battle
/// and moat.
/// </summary>
public sealed class MultiPvpMapLandmark : Component
{
    public MultiPvpLandmarkIcon landmarkIcon = null!;
    public Node zoomScaler = null!;
    public CommonPushButton button = null!;
    public Text siteName = null!;
    public CommonBadge entryCount = null!;
    public CommonBadge defenseCount = null!;
    public Tween siteFlashAnimation = null!;
    public Tween siteChangeAnimation = null!;
    public Particles litEffect = null!;
    public Particles fallenEffect = null!;
    public Particles fogEffect = null!;
    public int requiredSiteLevelToDisplayMoat = 5;
    public float siteChangePlaybackWaitSeconds = .5f;
    public float delayUnknownReleasedEffectSeconds = 1.6f;

    /// <summary>
    /// Counts the effects that still wait out their delay. One lamp can have two, a change of owner
    /// and a lifting fog, and the old look holds until both have counted down.
    /// </summary>
    int effectsPlaying;

    public MultiPvpSiteData Site { get; private set; } = null!;

    public void Setup(MultiPvpSiteData site)
    {
        (Site, Node.Name) = (site, $"Landmark_{site.Id}");
        Node.Rect.Offset = new(site.LocationX, site.LocationY);
        button.IsDisableSe = !site.StartPosition;
        Node.SetState("battle", Map.HasArrivedEntryTeam(site.Id));
    }

    public void UpdateUI()
    {
        var owner = Map.GetOwnerPlayer(Site.Id);
        siteName.Value = Site.StartPosition ? owner?.name ?? "" : Site.Name;
        entryCount.SetCount(Map.GetEntryCount(Site.Id));
        defenseCount.SetCount(Map.GetDefenseCount(Site.Id));
        UpdateBattleEffect();
        if (effectsPlaying > 0)
            return;
        // Level 0 keeps a lamp in fog below the moat's threshold, whatever its real level.
        var level = Map.IsUnknownReleasedSite(Site.Id) ? 0 : LevelOf(Site.Id);
        landmarkIcon.Setup(Site, Map.GetChangeOwnerSiteInformation(Site.Id) is { } change ? change.PrevOwnerPlayer : owner, level);
        Node.SetState("moat", level >= requiredSiteLevelToDisplayMoat);
    }

    public void PlayZoomScale(float scale, float duration, Ease ease)
    {
        Tweens.Kill(zoomScaler);
        zoomScaler.ScaleTo(scale, duration).SetEase(ease);
    }

    public void UpdateBattleEffect()
    {
        var isInBattle = Map.HasArrivedEntryTeam(Site.Id);
        // The sound marks the step from no battle to battle only. Setup sets the state silently,
        // so teams that stood there already when the map was built make no noise.
        if (isInBattle && !Node.HasState("battle") && Node.ActiveInHierarchy)
            SeType.MultiPvpTeamArrival.Play();
        Node.SetState("battle", isInBattle);
    }

    /// <param name="isBesideChange">A neighbour changes hands now, and the fog waits for that.</param>
    public void PlayConqueredEffect(bool isBesideChange)
    {
        if (Map.GetChangeOwnerSiteInformation(Site.Id) is { } change)
        {
            var isOwn = change.CurrentOwnerPlayer is { IsMySelf: true };
            StartRoutine(Change(
                siteChangePlaybackWaitSeconds, isOwn ? litEffect : fallenEffect,
                isOwn ? SeType.MultiPvpSiteConquer : SeType.MultiPvpSiteOtherPlayerConquer));
        }
        if (Map.IsUnknownReleasedSite(Site.Id))
            StartRoutine(Change(isBesideChange ? delayUnknownReleasedEffectSeconds : 0, fogEffect, SeType.MultiPvpSiteUnknownReleased));
        // Both are removed only after the checks above have read them; from here on UpdateUI takes
        // the new owner and level.
        Map.RemoveChangeOwnerSiteInformation(Site.Id);
        Map.RemoveUnknownReleasedSiteId(Site.Id);
    }

    /// <summary>
    /// A count left above 0 would keep UpdateUI from ever redrawing icon and moat.
    /// </summary>
    protected override void OnDisabled() => effectsPlaying = 0;

    IEnumerator Change(float delay, Particles effect, SeType sound)
    {
        effectsPlaying++;
        yield return Wait.Seconds(delay);
        // Counted down before UpdateUI, which would otherwise return early and keep the old icon.
        effectsPlaying--;
        effect.Play();
        sound.Play();
        siteChangeAnimation.PlayAnimation();
        UpdateUI();
    }
}
