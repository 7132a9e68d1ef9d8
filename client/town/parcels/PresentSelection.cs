namespace Korvane.Town.Present;

/// <summary>The presents that one request can take, and whether a unit had to be left for want of room.</summary>
public sealed record PresentSelection(int[] Ids, bool HasUnitOverflow)
{
    public static PresentSelection Of(IEnumerable<PresentPresent> presents, int limit, int roomForUnits)
    {
        List<int> ids = [];
        var hasUnitOverflow = false;
        foreach (var present in presents.TakeWhile(_ => ids.Count < limit))
        {
            if (present.IsSubUnit && --roomForUnits < 0)
                hasUnitOverflow = true;
            else
                ids.Add(present.id);
        }
        return new([.. ids], hasUnitOverflow);
    }
}
