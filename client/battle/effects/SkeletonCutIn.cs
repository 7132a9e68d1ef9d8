namespace Korvane.Town.Battle;

/// <summary>The cut-in of a singing figure. The figures of a whole cast are fetched beforehand.</summary>
public sealed class SkeletonCutIn : TimedEffect
{
    [Below, Prototype] public FigureLoader unitTemplate = null!;

    /// <summary>Holds the figures, and is moved so that the singer's face is in the middle.</summary>
    public Node unitRoot = null!;

    public LightTint lightTint = null!;

    readonly Dictionary<string, FigureLoader> loadedUnits = [];

    public bool IsLoading => loadedUnits.Values.Any(unit => unit.IsLoading);

    /// <summary>Those that are not named go.</summary>
    public void Load(string[] skeletonIds)
    {
        Clear([.. loadedUnits.Keys.Except(skeletonIds)]);
        foreach (var id in skeletonIds.Where(id => id != ""))
        {
            if (!loadedUnits.TryGetValue(id, out var unit))
                loadedUnits[id] = unit = unitTemplate.Copy(unitRoot);
            unit.Load(id);
        }
    }

    /// <summary>Nothing shows for a figure that is not there.</summary>
    public void Play(string skeletonId, UnitElementType light)
    {
        if (loadedUnits.GetValueOrDefault(skeletonId) is not { Figure: { } figure } singer)
            return;
        foreach (var unit in loadedUnits.Values)
            unit.Node.SetActive(unit == singer);
        Begin();
        figure.Stop(Gestures.Track);
        unitRoot.Rect.Offset = -(figure.BonePosition(MovingFigure.HeadBone) ?? default);
        figure.Play(Gestures.Sing, loop: true, Gestures.Track);
        lightTint.Show(light);
        SeType.SkeletonCutIn.Stack();
    }

    public void Clear() => Clear([.. loadedUnits.Keys]);

    public void Clear(string[] skeletonIds)
    {
        foreach (var id in skeletonIds)
        {
            if (loadedUnits.Remove(id, out var unit))
                unit.Node.Destroy();
        }
    }
}
