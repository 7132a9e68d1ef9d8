namespace Korvane.Engine.Compiling;

/// <summary>One file. It sees its own templates and constants, then those of the files it uses, then the theme's.</summary>
sealed class LayoutFile(string name)
{
    // Compiling one layout may open others, in any order and from several threads.
    static readonly Lock Compiling = new();

    readonly Dictionary<string, Template> templates = [];
    List<LayoutFile>? visible;

    public string Name => name;
    public bool IsTheme => name.Contains(Layouts.ThemeFolder, StringComparison.Ordinal);
    public bool IsBuiltIn => Layouts.IsBuiltIn(name);
    public Mistakes Mistakes { get; } = new();
    public List<Value> Uses { get; } = [];
    public Dictionary<string, Value> Constants { get; } = [];
    public Dictionary<string, Definition> Definitions { get; } = [];
    public OrderedDictionary<string, Line> Entries { get; } = [];

    public List<LayoutFile> Visible => visible ??= FindVisible();

    /// <summary>The <see cref="Template"/> of that name, or a new instance of the <see cref="DataAsset"/>.</summary>
    public object Open(string entry)
    {
        lock (Compiling)
        {
            if (!templates.TryGetValue(entry, out var template))
                template = Compile(entry);
            if (template.Plan?.Data is not { } recipe)
                return template;
            var data = (DataAsset)recipe.Make(new Made(0));
            data.Recipe = recipe;
            return data;
        }
    }

    public void Check(Mistakes mistakes, IReadOnlySet<string> textKeys)
    {
        lock (Compiling)
        {
            foreach (var line in Entries.Values)
                new Compiler(mistakes, textKeys).Compile(line);
            foreach (var file in Visible)
                mistakes.Add(file.Mistakes);
            CheckDefinitions(mistakes, textKeys);
        }
    }

    /// <param name="except">The template that asks: one may be made of an outer one of the same name.</param>
    public Definition? FindDefinition(string name, Definition? except = null) => Visible
        .Select(file => file.Definitions.GetValueOrDefault(name))
        .FirstOrDefault(definition => definition is not null && !ReferenceEquals(definition, except));

    public Value? FindConstant(string name) =>
        Visible.Select(file => file.Constants.GetValueOrDefault(name)).FirstOrDefault(value => value is not null);

    /// <summary>What ships with the app must not lean on a bundle that merely happens to be open.</summary>
    public object? Load(string path, Type type) => IsBuiltIn ? BuiltIn.Store.Load(path, type) : Assets.Load(path, type);

    Template Compile(string entry)
    {
        var template = templates[entry] = new Template(entry);
        var mistakes = new Mistakes();
        if (Entries.TryGetValue(entry, out var line))
            template.Plan = new Compiler(mistakes, textKeys: null).Compile(line);
        else
            mistakes.Add(new Place(this, 1, 1), "no layout stands at the margin");
        foreach (var file in Visible)
            mistakes.Add(file.Mistakes);
        if (mistakes.Count == 0)
            return template;
        templates.Remove(entry);
        throw new LayoutException(mistakes.ToList());
    }

    void CheckDefinitions(Mistakes mistakes, IReadOnlySet<string> textKeys)
    {
        foreach (var definition in Definitions.Values)
        {
            if (IsTheme && Visible.Find(file => file != this && file.Definitions.ContainsKey(definition.Name)) is { } other)
                mistakes.Add(definition.Line.Place, $"{definition.Name} is also written in {other.Name}");
            foreach (var key in definition.Line.AllValues.Where(value => value.Form == Form.Key))
                ValueReader.CheckKey(key, textKeys, mistakes);
        }
    }

    List<LayoutFile> FindVisible()
    {
        List<LayoutFile> files = [this];
        foreach (var use in Uses)
        {
            if (Load(Layouts.Folder + use.Text, typeof(LayoutFile)) is LayoutFile used)
                files.Add(used);
            else
                Mistakes.Add(use.Place, $"there is no {(IsBuiltIn ? "built-in " : "")}file content/{Layouts.Folder}{use.Text}.lay");
        }
        files.AddRange(BuiltIn.Store.PathsIn(Layouts.ThemeFolder).Select(BuiltIn.Load<LayoutFile>).OfType<LayoutFile>());
        return files;
    }
}
