/*
 * Writes three entries into the state it is handed: the number of workers, the goods on each
 * station by object name, and the money in each pile. It only reads the stage, so each call counts
 * anew.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What lies on the stations that stand here, and on the floor, for whoever plays by script.</summary>
public sealed partial class Stage : ITellsState
{
    void ITellsState.TellState(JsonObject state)
    {
        var stock = new JsonObject();
        // A station that isn't shown gets no entry, while one that stands empty tells 0.
        foreach (Node node in StageObjects.SelectMany(zone => zone.nodes).Where(node => node.createObject.ActiveInHierarchy))
        {
            // Each kind keeps its goods in another place. A counter with stacks of 3 and 2 tells
            // 5; other kinds of node are left out.
            if (node is CoffeeMachineNode { coffeeMachine: var machine })
                stock[node.createObject.Name] = machine.Ingredients.Count;
            else if (node is CounterNode { counter: var counter })
                stock[node.createObject.Name] = counter.GetFoodList.Values.Sum(stack => stack.Count);
            else if (node is PackageTableNode { packageTable: var table })
                stock[node.createObject.Name] = table.Output.Count;
            else if (node is DriveCarCounterNode { driveCarCounter: var window })
                stock[node.createObject.Name] = window.Boxes.Count;
        }

        // These two hang on areas of the stage, so they are asked for apart from the zones' nodes.
        if (kioskArea?.kiosk is { IsLive: true } kiosk)
            stock[kiosk.Object.Name] = kiosk.Stock.Values.Sum(stack => stack.Count);
        if (takeOutTableArea?.takeOutTable is { IsLive: true } takeOut)
            stock[takeOut.Object.Name] = takeOut.GetFoodList.Count;

        state["workers"] = WorkersAtWork.Count;
        state["stock"] = stock;
        // Empty piles are left out, so a missing name means no money there.
        state["piles"] = new JsonObject(gameManager.ZoneMoneyAreas
            .SelectMany(zone => zone)
            .Where(pile => pile.MoneyCountForData > 0)
            .Select(pile => KeyValuePair.Create(pile.Object.Name, (JsonNode?)pile.MoneyCountForData)));
    }
}
