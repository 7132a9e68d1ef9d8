namespace Korvane.Engine.Compiling;

/// <summary>What a layout sets on one component, rectangle or record.</summary>
sealed class Recipe(Kind kind, Line line, int id = -1) : Setting
{
    readonly List<(Member Member, Setting Value)> settings = [];

    public Kind Kind => kind;
    public Line Line => line;
    public int Id => id;

    public Setting? this[Member member] => settings.Find(setting => setting.Member == member).Value;

    public bool Is(string name) =>
        kind.Type.Name == name || (line.Mark == Mark.Also && (line.Type == name || line.Names.Exists(own => own.Text == name)));

    /// <summary>The last word on a member holds. References come first, so that a setter finds the parts it works on.</summary>
    public void Set(Member member, Setting value)
    {
        settings.RemoveAll(setting => setting.Member == member);
        settings.Insert(member.Refers ? 0 : settings.Count, (member, value));
    }

    /// <summary>Adds to a list, or else sets.</summary>
    public void Add(Member member, Setting value)
    {
        if (member.Item is null)
            Set(member, value);
        else if (this[member] is Items items)
            items.Values.Add(value);
        else
            Set(member, new Items(member.Type, [value]));
    }

    public void ApplyTo(object holder, Made made)
    {
        foreach (var (member, value) in settings)
            value.Assign(holder, member, made);
    }

    public override object Make(Made made)
    {
        var record = kind.New();
        ApplyTo(record, made);
        return record;
    }
}
