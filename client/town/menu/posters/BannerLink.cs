/*
 * Turns a banner's type and its two text parameters into a change of view or an opened web
 * address. Shop, exchange and pass go through GoIfOpen, which asks the stage lock first, and raid
 * events go through GoToEvent, which needs both parameters to parse. An announcement or raid event
 * with a bad parameter is logged, and the player stays where they are.
 */
using Korvane.Town.Gacha;

namespace Korvane.Common.GlobalMenu;

/// <summary>Goes where a banner points. Its two parameters come from the server, and may be anything.</summary>
public static class BannerLink
{
    public static void Follow(Component sender, BannerType type, string param1, string param2)
    {
        // "12" gives 12; null, "abc" or a number too large for an int gives 0. Only the
        // announcement insists on a number; gacha, shop, exchange and pass carry on with the 0.
        var hasNumber = int.TryParse(param1, out var number);
        switch (type)
        {
            case BannerType.announcement when hasNumber:
                ViewDirector.Current.Push("CommonInformationComponent", new CommonInformationProperties { InformationId = number });
                break;
            case BannerType.announcement:
                Log.Error($"不正なお知らせIDです。=> {param1}");
                break;
            case BannerType.gacha:
                ViewDirector.Current.Replace("TownGachaTop", new TownGachaTopProperties { MenuId = number });
                break;
            case BannerType.shop:
                GoIfOpen(sender, StageLocks.Shop, "TownShopTop",
                    new ShopTopProperties { MenuTypes = [ShopMenuType.shop], FirstSelectMenuId = number });
                break;
            case BannerType.exchange:
                GoIfOpen(sender, StageLocks.ExchangeShop, "TownShopTop",
                    new ShopTopProperties { MenuTypes = [ShopMenuType.exchange], FirstSelectMenuId = number });
                break;
            case BannerType.pass:
                GoIfOpen(sender, StageLocks.StageUpPass, "TownStageUpPass",
                    new TownStageUpPassLayerProperties { PassGroupId = number });
                break;
            case BannerType.external_link:
                // Only an absolute http or https address is opened, so a banner cannot start
                // another app through its own scheme. Uri gives the scheme in lower case, so
                // capitals in param1 do no harm.
                if (Uri.TryCreate(param1, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
                    Browser.OpenUrl(param1);
                break;
            case BannerType.raid_event:
                GoToEvent(param1, param2);
                break;
            default:
                Log.Warning($"対応していないバナー種別です => {type}");
                break;
        }
    }

    static void GoIfOpen(Component sender, string lockKey, string viewName, Properties properties)
    {
        if (CommonStageLock.Admits(sender, lockKey))
            ViewDirector.Current.Replace(viewName, properties);
    }

    static void GoToEvent(string typeName, string id)
    {
        // Names must match in case. The type is tried before the id, so if both are bad only the
        // type is logged.
        if (!Enum.TryParse<RaidType>(typeName, out var raidType))
            Log.Error($"不正なraidTypeです。=> {typeName}");
        else if (!int.TryParse(id, out var raidId))
            Log.Error($"不正なraidIdです。=> {id}");
        else
            ViewDirector.Current.Replace(0, "TownGameEventTop",
                new GameEventTopProperties { RaidId = raidId, RaidType = raidType, RaidMode = RaidMode.multi });
    }
}
