/*
 * Copies a lamp for each site and a street for each link between them, then redraws both from the
 * round's map in UpdateUI. Build runs first, as it fills the dictionary that the other methods
 * look lamps up in. Walking teams are laid out anew by UpdateUI and moved once a second by
 * OnUpdate, which tells the target lamp when one arrives. Focus moves share one tween owner and
 * one timer, so that a drag or a newer focus can stop them.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>The painted town with its lamps, streets and walking teams.</summary>
public sealed class MultiPvpMapView : Component
{
    public ScrollArea scrollArea = null!;
    public DragDetector mapDragDetector = null!;
    public UITextureLoader mapTexture = null!;
    [Prototype] public MultiPvpMapLandmarkLine lineTemplate = null!;
    [Prototype] public MultiPvpMapLandmark landmarkTemplate = null!;
    [Prototype] public MultiPvpMapLandmarkLineProgressUnit teamTemplate = null!;

    /// <summary>Where a lamp in focus stands, from the upper left corner.</summary>
    public Vector2 focusPoint;

    public float focusDuration = .35f;
    public float selectedScale = 1.15f;
    public float delayFocusUnknownReleaseSiteSeconds = 1.4f;
    public float delayUnknownSiteConnectEffectSeconds = 1;

    readonly Dictionary<int, MultiPvpMapLandmark> landmarks = [];
    readonly List<MultiPvpMapLandmarkLine> lines = [];
    readonly List<MultiPvpMapLandmarkLineProgressUnit> teams = [];
    IDisposable? delayedFocus;
    int selectedId;
    /// <summary>
    /// The last second for which the teams were moved, in Unix time.
    /// </summary>
    long shownSecond;

    ComponentPool Teams => field ??= new(teamTemplate);

    public void Build(MultiPvpMapData map, Action<MultiPvpSiteData> onClickLandmark)
    {
        mapTexture.Show(PathType.MultiPvpMapImage, map.ResourceId);
        // A drag stops a running or waiting focus, which would otherwise pull the map out of the
        // player's hand.
        mapDragDetector.OnMove.AddListener(_ => CancelFocus());
        foreach (var site in Sites.OrderByDescending(site => site.LocationY))
        {
            var landmark = landmarks[site.Id] = landmarkTemplate.Copy(landmarkTemplate.Node.Parent);
            landmark.Setup(site);
            landmark.button.OnClickUp.AddListener(() => onClickLandmark(site));
        }
        // Links with an end that has no lamp here are left out, so PlaceOf finds a place for both
        // ends.
        foreach (var link in MasterDataManager.Current.MultiPvpSiteLink.Where(link =>
            landmarks.ContainsKey(link.Site1Id) && landmarks.ContainsKey(link.Site2Id)))
        {
            lines.Add(lineTemplate.Copy(lineTemplate.Node.Parent));
            lines[^1].Setup(link, PlaceOf(link.Site1Id), PlaceOf(link.Site2Id));
        }
    }

    public void UpdateUI()
    {
        foreach (var landmark in landmarks.Values)
            landmark.UpdateUI();
        lines.ForEach(line => line.UpdateLine());
        // The units go back to the pool before new ones are taken, so the loop below can use them
        // again.
        Teams.ReturnAll();
        teams.Clear();
        // Teams that have arrived get no unit. The check of the target lamp also lets OnUpdate
        // index landmarks without a test.
        foreach (var entry in Map.SiteEntries.Where(entry => !entry.IsArrived && landmarks.ContainsKey(entry.to_master_site_id)))
        {
            teams.Add(Teams.Get<MultiPvpMapLandmarkLineProgressUnit>());
            teams[^1].Setup(entry, PlaceOf(entry.from_master_site_id), PlaceOf(entry.to_master_site_id));
        }
    }

    /// <param name="siteId">0 for none.</param>
    public void Select(int siteId)
    {
        // The old lamp is cleared before the new one is marked, so choosing the same lamp again
        // leaves it selected. An id without a lamp, such as 0, marks nothing.
        Mark(selectedId, isSelected: false);
        Mark(selectedId = siteId, isSelected: true);

        void Mark(int id, bool isSelected)
        {
            if (!landmarks.TryGetValue(id, out var landmark))
                return;
            landmark.Node.SetState("selected", isSelected);
            landmark.PlayZoomScale(isSelected ? selectedScale : 1, focusDuration, Ease.OutBack);
        }
    }

    public void Flash(int siteId) => landmarks.GetValueOrDefault(siteId)?.siteFlashAnimation.PlayAnimation();

    public void FocusLandmark(int siteId, bool isAnimation = true)
    {
        var (place, middle, range) = (PlaceOf(siteId), scrollArea.Content.Rect.Size / 2, scrollArea.Range);
        // Places count from the middle of the content with Y upwards, the focus point from the
        // upper left corner. With content of 2000 by 1000, a lamp at (200, 100) and a focus point
        // of (400, 300), X is 400 - 1000 - 200 = -800 and Y is 500 - 100 - 300 = 100.
        var wanted = new Vector2(focusPoint.X - middle.X - place.X, middle.Y - place.Y - focusPoint.Y);
        // Near the border the map stops at its edge, and the lamp stands off the focus point.
        var target = Vector2.Clamp(wanted, new(-range.X, 0), new(0, range.Y));
        CancelFocus();
        scrollArea.StopMovement();
        if (isAnimation)
            Tweens.To(this, () => scrollArea.Position, position => scrollArea.Position = position, target, focusDuration);
        else
            scrollArea.Position = target;
    }

    /// <summary>Moves on to the greatest lamp beside that one whose fog is about to lift, if there is any.</summary>
    public void FocusUncoveredLater(int siteId)
    {
        // The highest level wins, then the lowest id. FirstOrDefault gives 0 when no neighbour is
        // about to lose its fog.
        var uncoveredId = MultiPvpUtility.GetAdjacentSiteIds(siteId).Where(Map.IsUnknownReleasedSite)
            .OrderByDescending(LevelOf).ThenBy(id => id).FirstOrDefault();
        if (uncoveredId != 0)
            delayedFocus = Timers.After(delayFocusUnknownReleaseSiteSeconds, () => FocusLandmark(uncoveredId)).AddTo(this);
    }

    /// <summary>Plays every change of owner and every lifting fog that the player has not seen yet.</summary>
    public void PlayConqueredEffect()
    {
        // A copy of the ids, since each lamp removes its own change from Map as it plays. For the
        // same reason the streets come before the lamps: Connect still has to find the fog in Map.
        var changedIds = Map.ChangeOwnerSiteInformationList.Select(change => change.SiteId).ToHashSet();
        foreach (var line in lines)
        {
            Connect(line, line.SiteLink.Site1Id, line.SiteLink.Site2Id);
            Connect(line, line.SiteLink.Site2Id, line.SiteLink.Site1Id);
        }
        foreach (var (id, landmark) in landmarks)
            landmark.PlayConqueredEffect(changedIds.Overlaps(MultiPvpUtility.GetAdjacentSiteIds(id)));

        void Connect(MultiPvpMapLandmarkLine line, int from, int to)
        {
            // Light runs from a lamp that did not change to a new one of the same owner.
            if (changedIds.Contains(to) && !changedIds.Contains(from) && Map.GetOwnerPlayer(from) == Map.GetOwnerPlayer(to))
                line.PlayConnectEffect(from, delay: 0);
            else if (changedIds.Contains(from) && Map.IsUnknownReleasedSite(to))
            {
                // By default the light sets out after 1 second and reaches the far lamp at 1.6,
                // just when that lamp's fog effect starts.
                line.PlayConnectEffect(from, delayUnknownSiteConnectEffectSeconds);
                Timers.After(delayUnknownSiteConnectEffectSeconds, () => SeType.MultiPvpSiteConquerConnectLine.Play()).AddTo(this);
            }
        }
    }

    protected override void OnUpdate()
    {
        var second = ServerDateTime.Now.ToUnixTimeSeconds();
        if (second == shownSecond)
            return;
        shownSecond = second;
        foreach (var team in teams)
        {
            // An inactive unit has arrived already. Skipping it means that the check after
            // UpdateUnit is true only once for each team, at its arrival.
            if (!team.Node.ActiveSelf)
                continue;
            team.UpdateUnit();
            if (!team.Node.ActiveSelf)
                landmarks[team.Entry.to_master_site_id].UpdateBattleEffect();
        }
    }

    void CancelFocus()
    {
        // Only the focus tween is owned by this component; the lamps' zoom and the streets' light
        // have owners of their own and run on.
        Tweens.Kill(this);
        delayedFocus?.Dispose();
    }

    /// <summary>
    /// An unknown id gives zero, which FocusLandmark takes as the middle of the map.
    /// </summary>
    Vector2 PlaceOf(int siteId) => landmarks.GetValueOrDefault(siteId)?.Node.Rect.Offset ?? default;
}
