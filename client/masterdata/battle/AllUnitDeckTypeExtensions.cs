/*
 * Gets the localized name of a deck type by a fixed text key; a value without its own arm is
 * reported through DataFault, which supplies the returned text.
 */
namespace MasterData;

public static class AllUnitDeckTypeExtensions
{
    public static string ToName(this AllUnitDeckType type) => type switch
    {
        AllUnitDeckType.gvg => LocalizationText.Get("AllUnitDeckType-01"),
        AllUnitDeckType.encore_event => LocalizationText.Get("AllUnitDeckType-02"),
        _ => DataFault.ReportText($"未対応のAllUnitDeckType : {type}"),
    };
}
