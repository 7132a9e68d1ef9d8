/*
 * Shows one unit at a time, as a loaded figure from a slot or as a portrait, and Show switches
 * between the two. The unit held[i] belongs to slots[i], so both are read with one index. A figure
 * may finish loading after Setup has fallen back to the portrait; the slot's callback then runs
 * Setup again for restingId. PlayWin and PlayLose clear restingId, so that a late figure does not
 * replace the result.
 */
using Korvane.UI;

namespace Korvane.Town.MultiPvp;

/// <summary>Whoever is on stage at a lamp: their moving figure if a slot holds it, or else their portrait.</summary>
public sealed class MultiPvpSiteDetailAvatarLarge : Component
{
    public AvatarLargeMask avatarLargeMask = null!;
    [Below] public List<CommonUnitSkeleton> slots = [];

    SubUnitData[] held = [];
    CommonUnitSkeleton? shown;
    int? restingId;

    /// <summary>Has a team's figures ready for their turns. Those that are there already stay.</summary>
    public void LoadSkeleton(IEnumerable<SubUnitData> subUnits)
    {
        // Units beyond the number of slots get no figure and appear as portraits: with three
        // slots, a fourth unit with a skeleton is left out.
        held = [.. subUnits.Where(unit => unit.HasSkeleton).Take(slots.Count)];
        foreach (var (index, slot) in slots.Index())
        {
            if (index < held.Length)
                slot.Setup(held[index], done: ShowRestingFigure);
            else
                slot.Clear();
        }
    }

    public void Setup(int subUnitId)
    {
        restingId = subUnitId;
        if (!ShowFigure(subUnitId))
            avatarLargeMask.Setup(subUnitId);
    }

    /// <summary>A portrait stands still.</summary>
    public void Play(string animationName) => shown?.ChangeFace(animationName);

    public void PlayWin(int subUnitId)
    {
        restingId = null;
        if (ShowFigure(subUnitId))
            Play(SkeletonConstants.SmileAnimationName);
        else
            avatarLargeMask.Setup(subUnitId, faceType: AvatarLargeMask.FaceType.Happy);
    }

    public void PlayLose(int[] subUnitIds, bool isBreakMode)
    {
        restingId = null;
        // Even a loaded figure gives way to the portrait here. Play then does nothing until a
        // figure is shown again.
        Show(null);
        avatarLargeMask.SetupRandomInSubUnits(subUnitIds, AvatarLargeMask.FaceType.Sad, isBreakMode, out _);
    }

    void ShowRestingFigure()
    {
        if (restingId is { } id)
            Setup(id);
    }

    bool ShowFigure(int subUnitId)
    {
        var index = Array.FindIndex(held, unit => unit.Id == subUnitId);
        // A unit that is not held gives index -1, and one whose slot is still loading counts as
        // absent too. Both callers then set up the portrait.
        Show(index >= 0 && slots[index].IsLoaded ? slots[index] : null);
        return shown is not null;
    }

    void Show(CommonUnitSkeleton? figure)
    {
        shown = figure;
        slots.ForEach(slot => slot.Node.SetActive(slot == figure));
        avatarLargeMask.Node.SetActive(figure is null);
    }
}
