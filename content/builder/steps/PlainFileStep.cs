namespace Korvane.Content;

/// <summary>Files that are delivered as they are written, under their path in their folder. Legal texts are enciphered.</summary>
sealed class PlainFileStep : IContentStep
{
    public void Declare(ContentSet content)
    {
        AddAll("content/raw/", content.AddRaw);
        AddAll("content/legal/", content.AddScrambled);
    }

    static void AddAll(string folder, Action<string, Product> add)
    {
        foreach (var file in Sources.In(folder))
            add(file[folder.Length..], Sources.Read(file));
    }
}
