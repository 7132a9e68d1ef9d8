namespace Korvane.Engine.Compiling;

/// <summary>
/// What was made from a plan together, by its numbers there. A copy has a stretch of its own, and shares the rest with its original, so
/// that a cell of a large screen stays small.
/// </summary>
sealed class Made
{
    readonly object[] all, own;
    readonly int first;

    public Made(int count) => all = own = new object[count];

    Made(object[] all, int first, object[] own) => (this.all, this.first, this.own) = (all, first, own);

    public object this[int id]
    {
        get => (uint)(id - first) < (uint)own.Length ? own[id - first] : all[id];
        set => own[id - first] = value;
    }

    /// <param name="stretch">The numbers that have counterparts, the last one included.</param>
    public Made Copy((int From, int To) stretch, Func<object, object> counterpartOf)
    {
        // A copy's copy still refers to the copy, not to the first original.
        var (from, to) = own == all ? stretch : (Math.Min(stretch.From, first), Math.Max(stretch.To, first + own.Length - 1));
        var copies = new object[to - from + 1];
        for (var id = from; id <= to; id++)
            copies[id - from] = counterpartOf(this[id]);
        return new Made(all, from, copies);
    }
}
