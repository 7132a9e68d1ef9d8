namespace Pellox.Outside;

/// <summary>The prices that were entered at the stand-in store. What is not among them, the store does not know.</summary>
public sealed class StoreCatalogue : DataAsset
{
    public List<Entry> Entries { get; set; } = [];

    public Entry? Find(string productId) =>
        Entries.Find(entry => productId == entry.Id || productId.StartsWith($"{entry.Id}.", StringComparison.Ordinal));

    public sealed class Entry
    {
        /// <summary>Also stands for the ids that go on from it after a dot.</summary>
        public string Id { get; set; } = "";

        public int Yen { get; set; }

        /// <summary>The key of its title, which is given the amount.</summary>
        public string Title { get; set; } = "";

        public int Amount { get; set; }
    }
}
