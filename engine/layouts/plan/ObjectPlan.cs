namespace Korvane.Engine.Compiling;

sealed class ObjectPlan(int id, Line line, ObjectPlan? parent)
{
    public int Id => id;
    public Line Line => line;
    public ObjectPlan? Parent => parent;
    public string Name { get; } = line.Names is [var first, ..] ? Path.GetFileName(first.Text) : line.Type;
    public bool IsHidden { get; set; }
    public bool IsTemplate { get; set; }
    public Recipe Node { get; } = new(Kind.Of(typeof(Node)), line, id);
    public required Recipe Rect { get; init; }
    public List<Recipe> Components { get; } = [];
    public List<ObjectPlan> Children { get; } = [];

    /// <summary>Its own numbers run from <see cref="Id"/> to this one.</summary>
    public int LastId => Components is [.., var last] ? last.Id : Rect.Id;

    /// <summary>Its names, and the templates that it is made of.</summary>
    public List<string> Aliases { get; } = [.. line.Names.Select(name => name.Text), line.Type];

    public OrderedDictionary<string, List<Change>> Looks { get; } = [];
    public List<string> FirstStates { get; } = [];

    public IEnumerable<ObjectPlan> All => Children.SelectMany(child => child.All).Prepend(this);

    /// <summary>Like <see cref="All"/>, without the prototypes below it.</summary>
    public IEnumerable<ObjectPlan> Living => Children.Where(child => !child.IsTemplate).SelectMany(child => child.Living).Prepend(this);

    public IEnumerable<ObjectPlan> AndAbove => Parent?.AndAbove.Prepend(this) ?? [this];

    public bool Is(string name) => Aliases.Contains(name) || Components.Exists(recipe => recipe.Is(name));

    /// <summary>The nearest object below that answers to the name: a child goes before any grandchild.</summary>
    public ObjectPlan? Find(string name)
    {
        for (var level = Children; level is not []; level = [.. level.SelectMany(plan => plan.Children)])
        {
            if (level.Find(plan => plan.Is(name)) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Sets the values and looks of the object that was made from this plan.</summary>
    public void SetUp(Made made)
    {
        var node = (Node)made[id];
        Node.ApplyTo(node, made);
        Rect.ApplyTo(node.Rect, made);
        foreach (var recipe in Components)
        {
            if (made[recipe.Id] is Component { IsDestroyed: false } component && component.Node == node)
                recipe.ApplyTo(component, made);
        }
        if (Looks.Count == 0 && FirstStates.Count == 0)
            return;
        foreach (var (state, changes) in Looks)
        {
            foreach (var change in changes)
                node.States.Add(state, change.Holder.Make(made)!, change.Member, change.Value.Make(made));
        }
        FirstStates.ForEach(state => node.SetState(state, true));
        node.States.Show();
    }
}

/// <summary>What a state does to one member.</summary>
sealed record Change(Setting Holder, Member Member, Setting Value);
