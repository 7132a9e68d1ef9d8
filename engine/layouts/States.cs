namespace Korvane.Engine;

/// <summary>
/// The states that a control is in. The control switches them (<see cref="Node.SetState"/>); the <c>when</c> lines of its layout say how
/// they look. Several can hold at once, and where they disagree the one that the layout names later wins.
/// </summary>
public sealed class States
{
    /// <summary>Holds while no other state does.</summary>
    public const string Normal = "normal";

    public const string Hover = "hover";
    public const string Pressed = "pressed";
    public const string Grey = "grey";
    public const string Locked = "locked";
    public const string On = "on";

    readonly List<string> holding = [];
    readonly List<Look> looks = [];

    internal bool Has(string state) => state == Normal ? holding.Count == 0 : holding.Contains(state);

    internal void Add(string state, object holder, Compiling.Member member, object? value)
    {
        var look = looks.Find(look => look.Holder.Equals(holder) && look.Member == member);
        if (look is null)
            looks.Add(look = new Look(holder, member));
        look.Values.Add((state, value));
    }

    internal void Set(string state, bool holds)
    {
        if (holding.Contains(state) == holds)
            return;
        if (holds)
            holding.Add(state);
        else
            holding.Remove(state);
        Show();
    }

    internal void Show()
    {
        foreach (var look in looks)
            look.Show(this);
    }

    /// <summary>One member that states change. What it held before comes back when none does, be it from the layout or from code.</summary>
    sealed record Look(object Holder, Compiling.Member Member)
    {
        object? own;
        int shown = -1;

        public List<(string State, object? Value)> Values { get; } = [];

        public void Show(States states)
        {
            var wanted = Values.Count - 1;
            while (wanted >= 0 && !states.Has(Values[wanted].State))
                wanted--;
            if (wanted == shown)
                return;
            if (shown < 0)
                own = Member.Get(Holder);
            shown = wanted;
            Member.Set(Holder, wanted < 0 ? own : Values[wanted].Value);
        }
    }
}
