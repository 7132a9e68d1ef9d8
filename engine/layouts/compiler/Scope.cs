namespace Korvane.Engine.Compiling;

/// <summary>One use of a template: the values of its parameters. The lines of a screen itself have a scope without a template.</summary>
sealed class Scope(Definition? definition = null)
{
    readonly Dictionary<string, Value> given = [];

    /// <summary>The object that the template became. Names inside the template reach no further up.</summary>
    public ObjectPlan? Owner { get; set; }

    public List<Slot> Slots { get; } = [];

    public Value? this[string name] => given.GetValueOrDefault(name) ?? definition?.Parameters.GetValueOrDefault(name);

    public bool Knows(string name) => definition?.Parameters.ContainsKey(name) == true;

    /// <summary>Keeps the word if it is one of the parameters.</summary>
    public bool Take(Word word)
    {
        var name = word.Key ?? (word.Value.IsPhrase ? "text" : word.Value.Text);
        if (!Knows(name))
            return false;
        given[name] = word.Key is null && !word.Value.IsPhrase ? word.Value with { Text = "yes" } : word.Value;
        return true;
    }
}

/// <summary>Where the lines below a template's use go: into an object, at this index.</summary>
sealed class Slot(ObjectPlan at, string only)
{
    public ObjectPlan At => at;
    public string Only => only;
    public int Index { get; set; } = at.Children.Count;
}

/// <summary>A line with its templates unfolded: the class it comes down to, all its words, and its levels from the innermost out.</summary>
sealed record Unfolded(string Class, List<Word> Words, List<(Line Line, Scope Scope)> Levels);
